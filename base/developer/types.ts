/** What can be chosen in the developer options, and where their button is at first. */
export interface DOprops {
  tenantToken: Record<'debug' | 'prod', string>;
  paymentToken: Record<'debug' | 'prod', string>;
  envUrls: string[];
  logout: () => void;
  ctId?: string;
  codePushDeploymentKey?: string;
  position?: { x?: number; y?: number };
}

export interface ScriptUpdate {
  status: 'up-to-date' | 'downloading-package' | 'unknown-error';
  receivedBytes: number;
  totalBytes: number;
  /** Offers the update if there is one. Resolves to whether there is. */
  find(deploymentKey?: string): Promise<boolean>;
}
