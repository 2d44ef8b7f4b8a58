/** A browser has no protected storage, so secrets are only kept until the tab is closed. */
export const vault = {
  get: async (key: string) => sessionStorage.getItem(key),
  set: async (key: string, value: string) => sessionStorage.setItem(key, value),
  remove: async (key: string) => sessionStorage.removeItem(key),
  ofTab: true,
};
