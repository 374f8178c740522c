import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";

/**
 * Android's own dialog for a date, which opens at today, and offers no day before the earliest; nothing when the
 * resident dismisses it.
 */
export const askDate = (earliest?: Date): Promise<Date | undefined> =>
  new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      value: new Date(),
      minimumDate: earliest,
      onValueChange: (_, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });
