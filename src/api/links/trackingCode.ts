/**
 * Builds the tracking query of outgoing links; the campaign is inserted unencoded, so its text may
 * add further parameters.
 */
export const UTM_CAMPAIGNs = {
  App: "app",
  // This code carries a second query parameter.
  Mission: "settingtomission&utm_content=01",
  Ovra: "ovra",
  Discover: "discover",
} as const;

export const trackingCode = (campaign: string): string =>
  `utm_source=app&utm_medium=referral&utm_campaign=${campaign}`;

export const TrackingCodeFromDiscover = trackingCode(UTM_CAMPAIGNs.Discover);
