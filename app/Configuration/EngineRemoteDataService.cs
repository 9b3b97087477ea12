using System.Text.Json.Nodes;
using Dravon.Services.Backend;
using Kelmo;
using Kelmo.App;
using Kelmo.Utils.Localization;

namespace Dravon.Services.Engine;

/// <summary>
/// Asks for what a theme offers to a child of this age and language. Without a connection the last good answer serves, and
/// before there was one the program's own: nobody waits behind a locked screen.
/// </summary>
public sealed class EngineRemoteDataService : RemoteDataService
{
    const string PRODUCTION_ID = "production", LastQuestion = "configuration.question", LastAnswer = "configuration.answer";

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
        Fetch();
    }

    IEnumerator<Wait> Ask(string question)
    {
        string environment = Uri.EscapeDataString(Kelmo.Services.Setting("environment") ?? PRODUCTION_ID);
        using WebRequest request = WebRequest.Get($"{Kelmo.Services.Address("configuration")}/{environment}{question}");
        double end = Time.RealNow + Patience;
        yield return Wait.Until(() => request.IsDone || Time.RealNow > end);
        if (request.Result == WebResult.Success && HTTPRequest.Object(request.Text) is JsonObject fresh)
        {
            if (Kelmo.Services.Setting("configuration") is not null) Remember(question, request.Text);
            Take(fresh, "remote");
        }
        else if (Preferences.GetString(LastQuestion) == question && HTTPRequest.Object(Preferences.GetString(LastAnswer)) is JsonObject stored) Take(stored, "cached");
        else Take(HTTPRequest.Object(OwnConfiguration.Answer(question))!, "default");
    }

    void Take(JsonObject configuration, string origin)
    {
        Log.Write($"Configuration: {origin}");
        _remoteData = configuration;
        OnDataFetched?.Invoke(configuration);
    }

    static void Remember(string question, string answer)
    {
        Preferences.SetString(LastQuestion, question);
        Preferences.SetString(LastAnswer, answer);
    }
}
