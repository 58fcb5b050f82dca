interface NetworkRequest {
  service: string;
}

let host = '';

/** The one road to the chain's API. */
export const NetworkLayer = {
  setHost(address: string) {
    host = address;
  },

  async get<Reply>({ service }: NetworkRequest): Promise<Reply> {
    const response = await fetch(`${host}/${service}`, { credentials: 'include' });
    if (!response.ok) throw new Error(`${service} answered ${response.status}`);
    return response.json();
  },
};
