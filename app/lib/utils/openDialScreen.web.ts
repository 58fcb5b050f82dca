let shown = '';
let announce = () => {};

/** Many browsers dial nothing, and none tells: the guest gets the number to read. */
export async function openDialScreen(phoneNumber: string) {
  shown = phoneNumber;
  announce();
}

export const numberToCall = {
  read: () => shown,
  clear: () => void openDialScreen(''),
  /** For the one place in the app that draws it. */
  subscribe(listener: () => void) {
    announce = listener;
    return () => {
      announce = () => {};
    };
  },
};
