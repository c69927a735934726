export function checkIfEmail(text: string): boolean {
  return /^\S+@\S+$/.test(text);
}

/** A typed e-mail address, or the empty text. A phone's keyboard puts a blank after the address that it suggests. */
export function readEmail(text: string): string {
  const address = text.trim();
  return checkIfEmail(address) ? address : '';
}
