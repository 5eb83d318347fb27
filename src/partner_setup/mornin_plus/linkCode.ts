/** The partner's application makes sixteen hexadecimal digits for each curtain opener. */
export const isLinkCode = (text: string): boolean => /^([0-9a-fA-F]{16})+$/.test(text);
