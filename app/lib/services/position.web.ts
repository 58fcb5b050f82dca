export function readPosition(timeLimit: number) {
  return new Promise<{ latitude: number; longitude: number }>((resolve, reject) => {
    // Use our own timer, because the browser's time limit starts only when the guest has answered
    // the permission prompt.
    setTimeout(reject, timeLimit, new Error('No position in time'));
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
    );
  });
}
