export function abbreviateName(text = "", maxLength = 7): string {
  const length = maxLength > 0 ? maxLength : 7;
  return text.length > length ? `${text.slice(0, length)}...` : text;
}

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
