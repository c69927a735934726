/** An empty file is a failure: there is no picture in it. */
export const readAsDataUri = (file: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    if (!file.size) reject(new Error());
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
