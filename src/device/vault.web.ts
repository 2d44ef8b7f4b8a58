/** A browser has no protected storage: a secret lives as long as its tab. */
export const vault = {
  get: async (key: string) => sessionStorage.getItem(key),
  set: async (key: string, value: string) => sessionStorage.setItem(key, value),
  remove: async (key: string) => sessionStorage.removeItem(key),
  ofTab: true,
};
