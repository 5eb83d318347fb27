declare module "*.mp4" {
  const source: import("./contract").VideoSource;
  export default source;
}
