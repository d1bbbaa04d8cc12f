/** A browser has no protected storage; its own store is the nearest thing. */
const place = (key: string) => `protected:${key}`

export const protectedStore = {
  get: async (key: string) => localStorage.getItem(place(key)),
  set: async (key: string, text: string) => localStorage.setItem(place(key), text),
  remove: async (key: string) => localStorage.removeItem(place(key)),
}
