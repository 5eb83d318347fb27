export function ACRegistrationStepModal(_props: { homeId: string }) {
  return null;
}
