/** Facts that hold for the whole run, and the address, which changes with the network. */
export interface DeviceFacts {
  HAS_DEVICE_NOTCH: boolean;
  DEVICE_ID: string;
  DEVICE_TYPE: string;
  OS_VERSION: string;
  MODEL: string;
  getIPAddress(): Promise<string>;
}
