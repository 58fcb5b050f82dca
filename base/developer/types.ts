/** What the developer options offer for choice, and where their button starts. */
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
  /** Offers the update that it finds, and answers whether there is one. */
  find(deploymentKey?: string): Promise<boolean>;
}
