declare module "*.wasm" {
  /** The bundler serves the file and gives its address. */
  const address: string;
  export default address;
}
