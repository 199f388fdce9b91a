package vn.talvenoria.httpclient

import android.app.Application
import android.content.Context
import android.os.SystemClock
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.net.ProtocolException
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit
import java.util.concurrent.atomic.AtomicLong
import okhttp3.Connection
import okhttp3.ConnectionPool
import okhttp3.Dispatcher
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.Response

/** How long a connection is kept for the next call, in milliseconds. After that it may be dead, and nobody knows. */
private const val KEPT = 30_000L

/** Home begins with a dozen questions. By itself, the client asks a service five at a time. */
private const val AT_ONCE = 12

/** Whether the service has closed a connection that was kept. HTTP/2 tells; with HTTP/1 only who reads hears of it. */
private fun isClosed(connection: Connection): Boolean {
  if (connection.protocol() == Protocol.HTTP_2) return false
  val socket = connection.socket()
  val limit = socket.soTimeout
  return try {
    socket.soTimeout = 1
    socket.getInputStream().read()
    true
  } catch (silence: SocketTimeoutException) {
    socket.soTimeout = limit
    false
  } catch (failure: IOException) {
    true
  }
}

/** What may have arrived goes out once. By itself, the client sends it again on another connection. */
private fun sendOnce(chain: Interceptor.Chain): Response {
  val request = chain.request()
  val connection = chain.connection()
  if (request.method == "GET" || connection == null) return chain.proceed(request)
  if (isClosed(connection)) {
    // Nothing has left the phone yet, so here the client may do as it does.
    connection.socket().close()
    return chain.proceed(request)
  }
  // On a weak network, pings would wait behind all that is uploaded, and the connection pass for dead.
  connection.socket().sendBufferSize = 32 * 1024
  return try {
    // The client repeats at once what a service was too busy for, unless it is told to wait.
    chain.proceed(request).newBuilder().header("Retry-After", "1").build()
  } catch (failure: IOException) {
    // The one kind of failure after which it tries nothing more.
    throw ProtocolException(failure.toString())
  }
}

/** Keeps no answers, which could be another employee's, and notices within seconds that a connection is dead. */
private fun createClient(): OkHttpClient {
  val connections = ConnectionPool(AT_ONCE, KEPT, TimeUnit.MILLISECONDS)
  val lastAnswer = AtomicLong()
  return OkHttpClientProvider.createClientBuilder()
    .dispatcher(Dispatcher().apply { maxRequestsPerHost = AT_ONCE })
    .connectionPool(connections)
    .connectTimeout(15, TimeUnit.SECONDS)
    // On a weak network, the answer to a ping comes behind the pictures that were asked for before it.
    .pingInterval(20, TimeUnit.SECONDS)
    .addInterceptor { chain ->
      // The clock of the connections stands still while the phone sleeps.
      if (SystemClock.elapsedRealtime() - lastAnswer.get() > KEPT) connections.evictAll()
      try {
        val response = chain.proceed(chain.request())
        // Read to its end here, an answer that is cut off midway is a failure.
        response.body?.source()?.request(Long.MAX_VALUE)
        lastAnswer.set(SystemClock.elapsedRealtime())
        response
      } catch (failure: IOException) {
        // A failure that comes before `fetch` has noted its own start would be lost, and the call never end.
        Thread.sleep(20)
        throw failure
      }
    }
    .addNetworkInterceptor(::sendOnce)
    .build()
}

/** Has to be there before anything is asked for. */
class HttpClientPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) =
          OkHttpClientProvider.setOkHttpClientFactory { createClient() }
      },
    )
}
