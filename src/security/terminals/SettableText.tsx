import { Component } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";

interface Props {
  /** What it begins with. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** A text that its holder changes without being drawn anew itself. */
export class SettableText extends Component<Props, { text: string }> {
  override state = { text: this.props.text ?? "" };

  setText(text: string): void {
    this.setState({ text });
  }

  override render() {
    const { textStyle, numberOfLines = 1 } = this.props;
    return (
      <Text numberOfLines={numberOfLines} style={textStyle}>
        {this.state.text}
      </Text>
    );
  }
}
