using System.Text.Json.Nodes;
using Dravon.Services.Backend;
using Kelmo.App;
using Kelmo.Utils.Localization;

namespace Dravon.Services.Engine;

/// <summary>
/// Asks for what a theme offers to a child of this age and language. Without a connection the last good answer serves, and
/// before there was one the program's own: nobody waits behind a locked screen.
/// </summary>
public sealed class EngineRemoteDataService : RemoteDataService
{
    const string PRODUCTION_ID = "production", LastQuestion = "configuration.question", LastAnswer = "configuration.answer", Games = "theme-games";

    /// <summary>Seconds that a family waits for news; then it plays with what is known.</summary>
    const float Patience = 5;

    static Log Log => World.Current.Log;

    /// <summary>Makes the service that lasts for the whole run.</summary>
    public static void Begin()
    {
        Kelmo.Services.Play("configuration", ask => new WebAnswer(200, OwnConfiguration.Answer(ask.Address.Query)));
        Scenes.Keep(new SceneObject("RemoteDataService") { new EngineRemoteDataService() });
    }

    public override void Fetch()
    {
        _remoteData = null;
        LocalizationLanguage language = LocalizationManager.Instance.CurrentLanguage;
        AppConstants.Age age = AppController.CURRENT_AGE;
        int theme = (int)AppController.SELECTED_WEEK;
        Log.Write($"FETCHING DATA\nLanguage: {language}\nAge: {age}\nTheme: {theme}");
        StopRoutines();                                               // an older question no longer matters
        Run(Ask($"?language={language}&age={age}&theme={theme}"));
    }

    protected override IEnumerator<Wait> Initialize()
    {
        Initialized = true;                                           // the service knows nobody: there is nothing to sign in to
        yield break;
    }

    protected override IEnumerator<Wait> StartUp()
    {
        yield return Run(Initialize());
        Log.Write(Preferences.Has("LanguageID") ? $"LanguageID: {Preferences.GetInt("LanguageID")}" : "No LanguageID!! Setting Localization");
        Fetch();
    }

    IEnumerator<Wait> Ask(string question)
    {
        string environment = Uri.EscapeDataString(Kelmo.Services.Setting("environment") ?? PRODUCTION_ID);
        using WebRequest request = WebRequest.Get($"{Kelmo.Services.Address("configuration")}/{environment}{question}");
        double end = Time.RealNow + Patience;
        yield return Wait.Until(() => request.IsDone || Time.RealNow > end);
        JsonObject? fresh = request.Result == WebResult.Success ? HTTPRequest.Object(request.Text) : null;
        bool isUseful = fresh?[Games] is JsonArray games && (games.Count == 0 || games.Any(key => fresh.ContainsKey("game_" + key)));
        if (!isUseful) Log.Write($"The configuration doesn't serve: {request.Error ?? (request.IsDone ? "it can't be read, or offers no game" : "no answer")}");
        if (isUseful && Kelmo.Services.Setting("configuration") is not null) Remember(question, request.Text);
        if (!isUseful && LastGood(question) is JsonObject stored) Take(stored, "cached");
        else if (fresh is not null) Take(fresh, "remote");
        else Take(Own(question), "default");
    }

    void Take(JsonObject configuration, string origin)
    {
        Log.Write($"Configuration: {origin} {configuration.ToJsonString()}");
        _remoteData = configuration;
        OnDataFetched?.Invoke(configuration);
    }

    /// <summary>What it says of the games fits only the theme, age and language that were asked for. For others the program's own fill in.</summary>
    static JsonObject? LastGood(string question)
    {
        JsonObject? last = HTTPRequest.Object(Preferences.GetString(LastAnswer));
        if (last is null || Preferences.GetString(LastQuestion) == question) return last;
        string[] games = [.. last.Select(row => row.Key).Where(key => key == Games || key.StartsWith("game_", StringComparison.Ordinal))];
        foreach (string key in games) last.Remove(key);
        foreach (var (key, value) in Own(question)) last.TryAdd(key, value?.DeepClone());
        return last;
    }

    static JsonObject Own(string question) => HTTPRequest.Object(OwnConfiguration.Answer(question))!;

    static void Remember(string question, string answer)
    {
        Preferences.SetString(LastQuestion, question);
        Preferences.SetString(LastAnswer, answer);
    }
}
