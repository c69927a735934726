/** A name from outside can't leave the app's document directory. */
export const fileName = (name: string) => name.replace(/[/\\:]/g, '_').replace(/^\.+/, '_');
