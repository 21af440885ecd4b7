/*
 * Answers a single HTTP request on a local port with a fixed reply and keeps what was asked. The
 * constructor starts Answer, which waits in the background, and Request completes only after the
 * reply has been written.
 */
using System.Net;
using System.Net.Sockets;

namespace Gorvath.Tests;

/// <summary>A web service on this machine that takes one request and gives one reply.</summary>
internal sealed class WebService : IDisposable
{
    private readonly HttpListener listener = new();

    public WebService(string reply, int status = 200)
    {
        // Port 0 lets the system choose a free one, which the prefix of HttpListener must name. It
        // has to be released before the listener can take it.
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        Address = $"http://localhost:{((IPEndPoint)free.LocalEndpoint).Port}";
        free.Stop();
        listener.Prefixes.Add(Address + "/");
        listener.Start();
        Request = Answer(reply, status);
    }

    public string Address { get; }

    /// <summary>Path, credentials and form of what was asked.</summary>
    public Task<string> Request { get; }

    public void Dispose() => listener.Close();

    private async Task<string> Answer(string reply, int status)
    {
        var context = await listener.GetContextAsync();
        using var reader = new StreamReader(context.Request.InputStream);
        string asked = $"{context.Request.Url!.AbsolutePath} {context.Request.Headers["Authorization"]} {await reader.ReadToEndAsync()}";
        context.Response.StatusCode = status;
        // The status must be set before the body is begun. Disposing the writer closes the stream
        // and so ends the response, even when the reply is empty.
        await using (var writer = new StreamWriter(context.Response.OutputStream)) await writer.WriteAsync(reply);
        return asked;
    }
}
