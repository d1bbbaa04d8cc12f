/** A browser hands over the picture and leaves the rest to the user. */
export async function saveToPhotos(): Promise<void> {}
