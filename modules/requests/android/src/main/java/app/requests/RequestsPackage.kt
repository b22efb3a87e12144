package app.requests

import android.app.Application
import android.content.Context
import android.os.SystemClock
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.net.ProtocolException
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit
import okhttp3.Connection
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

/**
 * OkHttp carries the requests of an Android app. Here it learns to notice dead connections, and to send
 * nothing twice.
 */
class RequestsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) {
          NetworkingModule.setCustomClientBuilder { client ->
            client.connectionPool(livingConnections())
            // A connection that has died without a word would be taken for every further request.
            // On a slow line a ping waits behind a photo: with less time, the photo would never arrive.
            client.pingInterval(60, TimeUnit.SECONDS)
            client.addNetworkInterceptor(SendOnce)
          }
        }
      }
    )

  private lateinit var connections: ConnectionPool
  private var lastRequest = -LONGEST_REST

  /** Asked before each request, always on one thread. What is under way keeps its connection in the older pool. */
  private fun livingConnections(): ConnectionPool {
    val now = SystemClock.elapsedRealtime()
    // The clock by which OkHttp lets them rest stands still while the phone sleeps.
    if (now - lastRequest >= LONGEST_REST) {
      connections = ConnectionPool(5, LONGEST_REST, TimeUnit.MILLISECONDS)
    }
    lastRequest = now
    return connections
  }
}

/** Hosts and networks forget a connection that rests, some after a minute. The next request on it would be lost. */
private const val LONGEST_REST = 50_000L

/**
 * When a connection breaks, OkHttp sends its request again by itself. An order that had arrived would be
 * placed and paid twice, and the app hear of the second one alone.
 */
object SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method == "GET") return chain.proceed(request)
    val wasClosed = chain.connection()?.let(::isClosed) ?: false
    if (wasClosed) {
      // Nothing can arrive on it now, and OkHttp takes another one.
      runCatching { chain.connection()?.socket()?.close() }
    }
    return try {
      val response = chain.proceed(request)
      when (response.code) {
        // OkHttp repeats the request after these too, unless the host asks for time.
        408, 503 -> response.newBuilder().header("Retry-After", "1").build()
        else -> response
      }
    } catch (error: IOException) {
      val hasNotArrived =
        wasClosed ||
          error is ConnectionShutdownException ||
          (error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM)
      // Of all failures it repeats no request after this one.
      throw if (hasNotArrived) error else ProtocolException(error.message).apply { initCause(error) }
    }
  }

  /** Whether the host has closed a resting connection. OkHttp itself looks only after ten seconds. */
  private fun isClosed(connection: Connection): Boolean {
    if (connection.protocol() == Protocol.HTTP_2) return false
    val socket = connection.socket()
    return try {
      val timeout = socket.soTimeout
      socket.soTimeout = 1
      try {
        // A host that speaks unasked is about to close. What belongs to TLS itself counts as 0 bytes.
        socket.getInputStream().read(ByteArray(1)) != 0
      } finally {
        socket.soTimeout = timeout
      }
    } catch (_: SocketTimeoutException) {
      false
    } catch (_: IOException) {
      true
    }
  }
}
