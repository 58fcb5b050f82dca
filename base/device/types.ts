/** Facts about the device. Only the IP address can change while the app runs. */
export interface DeviceFacts {
  HAS_DEVICE_NOTCH: boolean;
  DEVICE_ID: string;
  DEVICE_TYPE: string;
  OS_VERSION: string;
  MODEL: string;
  getIPAddress(): Promise<string>;
}
