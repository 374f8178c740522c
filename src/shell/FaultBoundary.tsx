import { Component, type ReactNode } from "react";
import { log } from "../common/log";

interface Props {
  /** What is shown after a fault; `retry` draws the content anew. */
  instead(retry: () => void): ReactNode;
  children: ReactNode;
}

/** An error while its content is drawn ends the content, and nothing around it. */
export class FaultBoundary extends Component<Props, { broken: boolean }> {
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override componentDidCatch(error: unknown): void {
    log(`A screen couldn't be drawn: ${error instanceof Error ? error.message : "unknown"}`);
  }

  private readonly retry = (): void => this.setState({ broken: false });

  override render() {
    return this.state.broken ? this.props.instead(this.retry) : this.props.children;
  }
}
