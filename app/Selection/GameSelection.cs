using System.Text.Json.Nodes;
using Dravon.Loading;
using Dravon.Loading.AssetBundles;
using Dravon.Services.Backend;
using Dravon.UI;

namespace Kelmo.App;

/// <summary>A theme's row of slots, as the configuration lists them: first the story film, then the games.</summary>
public sealed partial class GameSelection : BaseScreenBehaviour
{
    const string PerTheme = "halventGames";

    /// <summary>No child looks through more, and a list from outside must not fill the memory.</summary>
    const int MostSlots = 200;

    static readonly PerRun<bool> touched = new();
    static readonly PerRun<float> place = new();
    static readonly PerRun<ClassProperties.Age?> catalogueEntry = new();
    static readonly PerRun<Action?> closeAction = new();

    public required SceneObject m_contentRect;

    /// <summary>Through which the slots are seen.</summary>
    public ScrollView? m_scroll;

    /// <summary>Tells that the configuration is still on its way.</summary>
    public SceneObject? m_loading;

    /// <summary>Makes a card for a slot; nothing for a game that isn't part of the program.</summary>
    public required Func<string, Action, (SceneObject Card, ClassSlot Slot)?> m_classSlotsTemplate;

    /// <summary>After marked games were removed.</summary>
    public Action? onExcludeConfirm;

    readonly List<ClassSlot> m_classSlots = [];
    GameDeleter? m_deleter;
    bool isBuilt;

    /// <summary>A game is being fetched or opened; other taps don't count meanwhile.</summary>
    static ref bool slotTouched => ref touched.Value;

    /// <summary>How far the row was pushed when a slot was opened: whoever comes back from a game finds it where it was.</summary>
    static ref float lastPlace => ref place.Value;

    public static ref ClassProperties.Age? s_selectedClass => ref catalogueEntry.Value;

    public static ref Action? s_onClose => ref closeAction.Value;

    static Log Log => World.Current.Log;

    static string STORY_VIDEO_BASE_URL => Services.Address("content") + "/games/assets/games/general/";

    public static void Show()
    {
        Preferences.SetInt(ThemeSpot.LastPlayed, (int)AppController.SELECTED_WEEK);
        lastPlace = 0;                                                // the film and the first games are seen first
        LoadingManager.Scene.Load("GameSelection", showLoading: false);
    }

    /// <summary>Opens the selection for an entry of an older catalogue, which the scene can ask for.</summary>
    public static void Show(ClassProperties.Age selectedClass, Action? onClose)
    {
        (s_selectedClass, s_onClose) = (selectedClass, onClose);
        LoadingManager.Scene.Load("GameSelection");
        global::LoadingController.Hide();
    }

    /// <summary>Fetches a package game if need be, and opens it.</summary>
    public static void DownloadAndMoveToGame(string mainSceneName, string bundleName, ScreenOrientation orientation)
    {
        if (slotTouched) return;
        slotTouched = true;
        AssetBundleController packages = AssetBundleController.Instance;
        SceneLoader loader = LoadingManager.Scene;
        Cover(!packages.KnowsGames || packages.AlreadyDownloaded(bundleName, AppController.SELECTED_WEEK));
        packages.DownloadBundle(bundleName, AppController.SELECTED_WEEK, isHere =>
        {
            slotTouched = false;
            Cover(isHere);
            if (!isHere)
            {
                Log.Write($"O jogo: {bundleName}Não foi encontrado!");
                return;
            }
            loader.onLoadingScene?.Invoke();
            ScreenShape.Orientation = orientation;
            packages.LoadAssetBundle(bundleName, AppController.SELECTED_WEEK, mainSceneName, () =>
            {
                loader.onSceneLoaded?.Invoke();
                Cover(false);
            });
        });
    }

    public void BackButton() => LoadingManager.Scene.Load(ThemeSelectionScene.Name, orientation: ScreenOrientation.Portrait);

    /// <summary>For a window of another shape.</summary>
    internal void ReopenHere()
    {
        lastPlace = m_scroll?.Scrolled.X ?? 0;
        Scenes.Reload();
    }

    /// <summary>Builds the slots at once when the configuration is here already, so that their pictures are painted with the scene.</summary>
    internal void BuildIfPossible()
    {
        if (isBuilt || RemoteDataService.RemoteData is not JsonObject data) return;
        isBuilt = true;
        slotTouched = false;
        LoadVideoSlot(data);
        if (data["theme-games"] is JsonArray keys)
            foreach (string key in keys.OfType<JsonValue>().Select(key => key.ToString()).Distinct().Take(MostSlots)) LoadGameSlot(data, key);
    }

    protected override void OnFirstFrame() => Run(Build());

    IEnumerator<Wait> Build()
    {
        if (m_loading is not null) m_loading.Active = !isBuilt;
        yield return Wait.Until(() => RemoteDataService.RemoteData is not null);
        if (m_loading is not null) m_loading.Active = false;
        BuildIfPossible();
        m_contentRect.Find<ShelfRow>()?.Arrange();
        m_scroll?.Scrolled = new Vector2(lastPlace, 0);
        Run(CheckStates());
        if (RemoteDataService.RemoteData?["theme-games"] is JsonArray) yield break;
        Log.Write("theme-games was not found in remote data list. Check list and overrides");
        PopupModal.Show(Texts.Get(AppConstants.ERROR_DICTIONARY["unknownerror"]));
    }

    /// <summary>Only with the list of games can be told what is here.</summary>
    IEnumerator<Wait> CheckStates()
    {
        yield return Wait.Until(() => AssetBundleController.Instance.HasLooked);
        foreach (ClassSlot slot in m_classSlots) slot.CheckState();
    }

    /// <summary>There is always a film: a theme that the list of films lacks has the program's own.</summary>
    void LoadVideoSlot(JsonObject data)
    {
        string story = Entry(data[ClassSlot.Film])?.ToString() is { Length: > 0 } told ? told : Themes.Of(AppController.SELECTED_WEEK).Name;
        Add(ClassSlot.Film, new GameProperties { bundleAddress = STORY_VIDEO_BASE_URL, mainScene = story }, slot =>
        {
            if (!AppController.MANAGE_CONTENT && !slotTouched) Dravon.Utils.HandheldVideoPlayer.Show(slot.GetContent());
        });
    }

    void LoadGameSlot(JsonObject data, string content)
    {
        JsonNode? told = data["game_" + content];
        if (GameProperties.Read(content == PerTheme ? Entry(told) : told) is not GameProperties game)
        {
            Log.Write($"game_{content} was not found in remote data list. Check the list and overrides");
            return;
        }
        Add(game.bundleAddress, game, slot =>                         // the slot may have any name
        {
            if (m_deleter is not null) m_deleter.OnGameToggle(slot);
            else OnGameClicked(slot.GetContent());
        });
    }

    /// <summary>Of a list with one entry for each theme, this theme's.</summary>
    static JsonNode? Entry(JsonNode? list) =>
        list is JsonArray entries && entries.Count >= (int)AppController.SELECTED_WEEK ? entries[(int)AppController.SELECTED_WEEK - 1] : null;

    void Add(string key, GameProperties content, Action<ClassSlot> onClick)
    {
        ClassSlot? slot = null;
        void Click()
        {
            lastPlace = m_scroll?.Scrolled.X ?? 0;
            slot!.Click();
        }
        if (m_classSlotsTemplate(key, Click) is not var (card, made))
        {
            Log.Write($"{key} isn't part of this program");
            return;
        }
        slot = made;
        slot.Initialize(key, content, onClick);
        m_classSlots.Add(slot);
        m_contentRect.Add(card);
    }

    void OnGameClicked(GameProperties game)
    {
        if (slotTouched) return;
        Log.Write("OnBtnDownloadedGameClicked");
        if (game.isAddressable || !AssetBundleController.Instance.IsOffered(game.bundleAddress))
            Run(LoadingManager.DownloadContentAsync(game.bundleAddress, () => Run(OpenAddressable(game.bundleAddress))));
        else DownloadAndMoveToGame(game.mainScene, game.bundleAddress, game.Orientation);
    }

    /// <summary>What the server has newer goes before the program's own files.</summary>
    static IEnumerator<Wait> OpenAddressable(string label)
    {
        if (LoadingManager.Library.IsAtHand)
        {
            LoadingManager.Scene.LoadPathWithRemoteContent(label);
            yield break;
        }
        Task<IReadOnlyDictionary<string, byte[]>> files = LoadingManager.Library.ReadAll(label);
        yield return Wait.For(files);
        try
        {
            GameData.Use(label, files.Result);
            LoadingManager.Scene.LoadPathWithRemoteContent(label);
        }
        catch (Exception fault) when (fault is FormatException or AggregateException)
        {
            Log.Write($"{label} can't be opened: {fault.GetBaseException().Message}");
            LoadingManager.Library.Clear(label);
            PopupModal.Show(Texts.Get(AppConstants.FAIL_TO_DOWNLOAD_BUNDLE));
        }
    }

    static void Cover(bool shown)
    {
        if (LoadingManager.Scene.loadingScreen is SceneObject screen && screen.Alive()) screen.Active = shown;
    }
}
