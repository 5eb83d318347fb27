/** A model that is not a remote control has only a maker, a name and an icon. */
export const namedModel = (id: string, manufacturer: string, name: string, image: string) => ({
  id,
  manufacturer,
  remote_name: "",
  series: "",
  name,
  image,
  country: "JP",
});
