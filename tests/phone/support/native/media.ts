// These stand-ins play camera, photos, video and the map. Their views render as empty elements with props.
import { ask, device, toResponse } from "../device";
import { done, playExpoModule, playNativeModule } from "../play";

playExpoModule("ExpoCamera", {
  getCameraPermissionsAsync: async () => toResponse(device.permissions.camera),
  requestCameraPermissionsAsync: async () => toResponse(ask("camera")),
  scanFromURLAsync: async () => [],
});

playExpoModule("ExponentImagePicker", {
  getMediaLibraryPermissionsAsync: async () => toResponse("granted"),
  requestMediaLibraryPermissionsAsync: async () => toResponse("granted"),
  launchImageLibraryAsync: async () => ({ canceled: false, assets: [{ uri: "file:///mock/photo.jpg" }] }),
});

class VideoPlayer extends globalThis.expo.SharedObject {
  playing = false;
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
  replace() {}
  replaceAsync = done;
}

playExpoModule("ExpoVideo", { VideoPlayer, VideoThumbnail: globalThis.expo.SharedObject });
playExpoModule("ExpoImage", { Image: globalThis.expo.SharedObject, prefetch: async () => true });
playNativeModule("RNMapsAirModule", {});
