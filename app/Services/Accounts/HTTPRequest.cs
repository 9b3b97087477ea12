using System.Text.Json;
using System.Text.Json.Nodes;

namespace Dravon.Services.Backend;

/// <summary>Sends a form to the account service and reads the envelope of its answer. Exactly one of the two callbacks is called.</summary>
static class HTTPRequest
{
    /// <summary>Seconds for a whole answer, which is short; then the connection counts as lost, also when it still drips.</summary>
    const float Patience = 20;

    const int Created = 201, Unreadable = 400;

    static Log Log => World.Current.Log;

    public static IEnumerator<Wait> POSTRequest(string uri, FormFields form, Action<string?> onComplete, Action<RequestError> onError) =>
        POSTRequest(AppConstants.HOST_API_URL, uri, form, onComplete, onError);

    public static IEnumerator<Wait> POSTRequest(string url, string uri, FormFields form, Action<string?> onComplete, Action<RequestError> onError)
    {
        Log.Write($"[HTTPRequest] Post url: {(url + uri).Split('?')[0]}");       // what follows holds the key
        using WebRequest request = WebRequest.Post(url + uri, form, new Dictionary<string, string>
        {
            ["Content-Type"] = "application/x-www-form-urlencoded; charset=UTF-8",
            ["APIKEY"] = ClientService.apiKey,
        });
        double end = Time.RealNow + Patience;
        yield return Wait.Until(() => request.IsDone || Time.RealNow > end);
        Read(request, onComplete, onError);
    }

    static void Read(WebRequest request, Action<string?> onComplete, Action<RequestError> onError)
    {
        WebResult result = request.IsDone ? request.Result : WebResult.NoConnection;
        if (result != WebResult.Success && request.Status is 0 or >= Unreadable)
        {
            Log.Write($"Request failed: {request.Error ?? "no answer"}");
            onError(new RequestError((int)result, "EngineWebRequest", RequestError.Row($"requesterror-{(int)result:000}")));
        }
        else if (request.Status > Created)
        {
            Log.Write($"Server response fail failed (status:{request.Status})");
            onError(new RequestError(request.Status, "HTTP", RequestError.Row($"httperror-{request.Status:000}")));
        }
        else ReadEnvelope(request.Text, onComplete, onError);
    }

    static void ReadEnvelope(string text, Action<string?> onComplete, Action<RequestError> onError)
    {
        if (!text.StartsWith('{')) text = text.Length < 2 ? "" : text[1..^1];
        Log.Write($"DEBUG: {text.Length} characters");                // an answer tells who the parent is
        if (Object(text) is not JsonObject envelope || envelope["success"] is JsonObject or JsonArray)
        {
            Log.Write("The answer can't be read");
            onError(NotAsAgreed);
            return;
        }
        string? result = envelope["result"] switch { null => null, JsonValue value => value.ToString(), JsonNode node => node.ToJsonString() };
        bool isSuccess = bool.TryParse(envelope["success"]?.ToString(), out bool isTrue) && isTrue;
        int code = int.TryParse(envelope["error"]?.ToString(), out int number) ? number : 0;
        if (isSuccess)
        {
            Log.Write("Request finished successfully!");
            onComplete(result);
            return;
        }
        Log.Write($"Request failed (status:{code})");
        onError(new RequestError(code, RequestError.Refusal));
    }

    /// <summary>
    /// Text from outside that should be an object. Nothing when it isn't, names something twice or holds half a letter: that
    /// would fail only when it is used.
    /// </summary>
    public static JsonObject? Object(string? text)
    {
        try
        {
            var found = (text is null ? null : JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false })) as JsonObject;
            ReadAll(found);
            return found;
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException) { return null; }
    }

    static void ReadAll(JsonNode? node)
    {
        if (node is JsonObject all) foreach (var (_, value) in all) ReadAll(value);
        else if (node is JsonArray list) foreach (JsonNode? value in list) ReadAll(value);
        else _ = node?.ToString();
    }

    public static RequestError NotAsAgreed => new(Unreadable, "Formatting");
}
