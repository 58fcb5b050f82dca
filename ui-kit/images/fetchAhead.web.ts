export function fetchAhead(addresses: string[]) {
  for (const address of addresses) new Image().src = address;
}
