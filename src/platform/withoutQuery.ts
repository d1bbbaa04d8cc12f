/** An address without its parameters, which may let anybody fetch the file for a time. */
export const withoutQuery = (address: string): string => address.replace(/\?.*/, '')
