/** The choices in the developer options, and the first position of their button. */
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
  /** Looks for an update and offers to install it. Resolves to false if there is none. */
  find(deploymentKey?: string): Promise<boolean>;
}
