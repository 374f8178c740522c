import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";

/** Android's own dialog for a date, which opens at today; nothing when the resident dismisses it. */
export const askDate = (): Promise<Date | undefined> =>
  new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      value: new Date(),
      onValueChange: (_, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });
