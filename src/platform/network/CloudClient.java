package com.tavelo.ovra;

import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.ConnectionPool;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/** Makes the client that sends all requests on Android and holds the event stream. */
public final class CloudClient implements OkHttpClientFactory {
  public static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(new CloudClient());
  }

  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder()
        // Without pings, a connection that has died unnoticed holds up every request for a quarter of an hour.
        .pingInterval(5, TimeUnit.SECONDS)
        // Most clouds close an idle connection after a minute. A command that met that moment would fail.
        .connectionPool(new ConnectionPool(5, 50, TimeUnit.SECONDS))
        .addInterceptor(chain -> chain.proceed(sentOnce(chain.request())))
        .addNetworkInterceptor(
            chain -> {
              boolean isOld = chain.connection().protocol() == Protocol.HTTP_1_1;
              return chain.proceed(isOld ? onConnectionOfItsOwn(chain.request()) : chain.request());
            })
        .build();
  }

  /**
   * When a connection breaks before the answer has come, the client would send a command again that may have been
   * carried out: a television would be switched on and off.
   */
  private static Request sentOnce(Request request) {
    RequestBody body = request.body();
    if (body == null) return request;
    RequestBody once =
        new RequestBody() {
          @Override
          public MediaType contentType() {
            return body.contentType();
          }

          @Override
          public long contentLength() throws IOException {
            return body.contentLength();
          }

          @Override
          public void writeTo(BufferedSink sink) throws IOException {
            body.writeTo(sink);
          }

          @Override
          public boolean isOneShot() {
            return true;
          }
        };
    return request.newBuilder().method(request.method(), once).build();
  }

  /**
   * Hubs and the simulator speak HTTP/1.1 and close a connection seconds after an answer, without a word. The client
   * would lose the next command on it.
   */
  private static Request onConnectionOfItsOwn(Request request) {
    return request.newBuilder().header("Connection", "close").build();
  }
}
