export interface ScriptUpdate {
  status: 'up-to-date' | 'downloading-package' | 'unknown-error';
  receivedBytes: number;
  totalBytes: number;
  /** Offers the update that it finds, and answers whether there is one. */
  find(deploymentKey?: string): Promise<boolean>;
}
