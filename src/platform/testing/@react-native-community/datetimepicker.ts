export const DateTimePickerAndroid = { open() {} };
