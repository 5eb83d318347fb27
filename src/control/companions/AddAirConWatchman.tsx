export function AddAirConWatchman() {
  return null;
}
