import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * When the connection breaks before the reply, the phone would send a request again by itself, and the server do twice what
 * it has been asked once. It doesn't repeat a body that can be written only once. Such a request needs a fresh connection,
 * since the server may just have closed an idle one.
 */
class SentOnce(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    connections.evictAll()
    return chain.proceed(request.newBuilder().method(request.method, WrittenOnce(body)).build())
  }
}

private class WrittenOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
