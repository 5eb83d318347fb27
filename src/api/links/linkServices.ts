interface LinkServices {
  /** Returns the address that opens this help-centre page with the user signed in. */
  zendeskSSOLink(returnTo: string): Promise<{ url?: string }>;
  getUserCountry(): string | undefined;
}

let current: LinkServices = {
  zendeskSSOLink: () => Promise.reject(new Error("setLinkServices has not been called")),
  getUserCountry: () => undefined,
};

/** `app/` calls this once at start. */
export function setLinkServices(services: LinkServices): void {
  current = services;
}

export const linkServices = (): LinkServices => current;
