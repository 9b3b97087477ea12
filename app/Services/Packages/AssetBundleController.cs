using System.Text.Json;
using Dravon.UI;
using Kelmo.App;

namespace Dravon.Loading.AssetBundles;

/// <summary>
/// Keeps the games and films that came from the content server: knows what is here and whether it is the newest, fetches,
/// opens and removes it. What is fetched is data; the games themselves are part of the program.
/// </summary>
public sealed partial class AssetBundleController : Singleton<AssetBundleController>
{
    public static readonly string game_config_bundle_key = "{0}_bundle", main_suffix = ".main", local_video_path = "video_{0}";

    const string SavedList = "gamesJson", Folder = "EXPANSIONS";

    /// <summary>Seconds that a child waits for news from the server; and seconds for the list of games while nobody waits.</summary>
    const float Patience = 5, LongPatience = 30;

    const int FirstFrames = 3;

    /// <summary>Where fetched files are kept.</summary>
    public ContentStore Files { get => files ??= new(UserFiles.Folder is string folder ? Path.Combine(folder, Folder) : null); set => files = value; }

    /// <summary>Games for which somebody didn't want to wait. Until the next start they are played as they are here.</summary>
    readonly HashSet<string> unwaited = [];

    ContentStore? files;
    BundleGames? m_bundlesJsons;
    bool serverAnswers = true;
    (BundleInfo Game, AppConstants.Theme Theme)? running;

    /// <summary>The log's faults that have been dealt with.</summary>
    int knownFaults;

    /// <summary>For so many more frames the scene on the screen has only just opened.</summary>
    int openingFrames;

    /// <summary>Whether the list of games was asked for, with or without success.</summary>
    public bool HasLooked { get; private set; }

    static Log Log => World.Current.Log;

    static string VERSION_QUERY_URL => Kelmo.Services.Address("content") + "/games/assets/upload/get-function.php?func=getVersion&gameName={0}&os=android&enviroment=production";

    static ContentStore ListFile => new(UserFiles.Folder);

    /// <summary>The list of games is here, the server's or the last one.</summary>
    public bool KnowsGames => m_bundlesJsons is not null;

    /// <summary>Whether there is a server that may have newer files of the game. Else it is played with those that came with the program.</summary>
    public bool IsOffered(string gameName) => HasServer && (!KnowsGames || Find(gameName) is not null);

    /// <summary>Whether the game was stored for this theme.</summary>
    public bool AlreadyDownloaded(string gameName, AppConstants.Theme theme) =>
        Find(gameName) is BundleInfo game && game.PartsIn(theme).All(part => IsFetched(gameName + part));

    /// <summary>As the game itself will show it: a stored package may have another one than the program.</summary>
    public string TitleOf(GameCard game)
    {
        AppConstants.Theme theme = AppController.SELECTED_WEEK;
        try
        {
            if (Find(game.Key) is BundleInfo known && IsStored(known, theme))
                foreach (string part in known.PartsIn(theme)) GameData.Use(game.Key, GamePackage.Open(Files.Open(game.Key + part), game.Key, textsOnly: true));
        }
        catch (Exception fault) when (fault is PackageException or FormatException or IOException or UnauthorizedAccessException) { GameData.Forget(); }       // a tap will tell
        string title = game.Title;
        GameData.Forget();
        return title;
    }

    /// <summary>
    /// Sees to it that the game's files are here, in their newest version as far as that can be known. Without any list of
    /// games, those that came with the program will do.
    /// </summary>
    /// <param name="onDownloadCompleted">Told whether they are, after the parent has read what went wrong.</param>
    public void DownloadBundle(string gameName, AppConstants.Theme theme, Action<bool> onDownloadCompleted)
    {
        Log.Write(KnowsGames ? "Json valido" : "Json nulo");
        if (KnowsGames) Run(DownloadGamesBundles(gameName, theme, onDownloadCompleted));
        else DownloadGamesJson(Patience, _ =>
        {
            if (KnowsGames) Run(DownloadGamesBundles(gameName, theme, onDownloadCompleted));
            else if (GameShelf.Find(gameName) is not null) onDownloadCompleted(true);
            else Complain(AppConstants.FAIL_TO_DOWNLOAD_BUNDLE, onDownloadCompleted);
        });
    }

    /// <summary>Opens the game's packages and then its first scene whose name contains <paramref name="sceneName"/>.</summary>
    public void LoadAssetBundle(string gameName, AppConstants.Theme theme, string sceneName, Action? onComplete) =>
        Run(Open(gameName, theme, sceneName, onComplete));

    public void UnloadAssetBundle() => GameData.Forget();

    /// <summary>
    /// A scene that can't be built leads to the program's first one. In a game that runs with fetched data, they are at
    /// fault: they are thrown away, and a message says so.
    /// </summary>
    /// <returns>Whether it was so; then the child belongs back to its games.</returns>
    public bool RefuseRunning()
    {
        if (running is not var (game, theme)) return false;
        running = null;
        Run(Refuse(game.GameName, game.PartsIn(theme), "a scene doesn't open with its data"));
        return true;
    }

    /// <summary>The main package stays for the other themes.</summary>
    public void ExcludeBundle(string bundleName, AppConstants.Theme theme)
    {
        if (Find(bundleName) is BundleInfo game) Remove(bundleName + game.PartsIn(theme)[^1]);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Name = "__AssetBundleController";
        World.Current.Scenes.SceneLoaded += (scene, _) =>
        {
            openingFrames = FirstFrames;
            if (scene.Name != "GameSelection") return;
            running = null;
            UnloadAssetBundle();
        };
    }

    protected override void OnFirstFrame()
    {
        Files.Tidy();
        ListFile.Tidy();                                              // settings and accounts are written there in the same way
        if (!HasServer)
        {
            HasLooked = true;
            return;
        }
        Run(AppController.CheckInternetConnection(isConnected =>
        {
            if (isConnected) DownloadGamesJson(LongPatience, _ => HasLooked = true);
            else
            {
                serverAnswers = false;
                LoadJsonFileFromDisk();
                HasLooked = true;
            }
        }));
    }

    /// <summary>
    /// With its own data a game doesn't fail, so fetched ones are at fault, and are thrown away. What fails as soon as a scene stands
    /// would leave the child before half a game; else it plays on.
    /// </summary>
    protected override void OnFrame()
    {
        bool fails = Log.Faults > knownFaults, hasJustOpened = openingFrames > 0;
        knownFaults = Log.Faults;
        if (hasJustOpened) openingFrames--;
        if (!fails || running is not var (game, theme)) return;
        if (!hasJustOpened)
        {
            foreach (string part in game.PartsIn(theme)) Remove(game.GameName + part);
            return;
        }
        openingFrames = 0;
        GameSelection.Show();
        RefuseRunning();
    }

    static string KeyOf(string file) => string.Format(game_config_bundle_key, file);

    /// <summary>
    /// Older editions also stored the program's own files. Their version was the minute of the build, counted from 1970: between these two
    /// numbers, where hardly any server's lies.
    /// </summary>
    static bool IsFetched(string file) => Preferences.Has(KeyOf(file)) && Preferences.GetInt(KeyOf(file)) is < 29_900_000 or >= 30_000_000;

    /// <summary>Names that can't be files count as unknown games.</summary>
    BundleInfo? Find(string? gameName) => ContentStore.IsPlain(gameName) ? m_bundlesJsons?.Bundles.FirstOrDefault(game => game.GameName == gameName) : null;

    /// <summary>The lower one, so that an update under one theme doesn't hide that another's part is old.</summary>
    static int InstalledVersion(BundleInfo game, AppConstants.Theme theme) => game.PartsIn(theme).Min(part => Preferences.GetInt(KeyOf(game.GameName + part)));

    void DownloadGamesJson(float patience, Action<bool>? downloadCompleted) => Run(DownloadManager.Instance.DownloadFromURL(AppConstants.GAMES_JSON_URL, request =>
    {
        serverAnswers = request.Status != 0;
        try
        {
            if (request.Error is not null) throw new IOException(request.Error);
            m_bundlesJsons = BundleGames.Read(request.Text);
            Log.Write($"Bundle count: {m_bundlesJsons.Bundles.Length}");
        }
        catch (Exception fault) when (fault is IOException or JsonException)
        {
            Log.Write("Falha ao atualizar os dados dos jogos: " + fault.Message);
            LoadJsonFileFromDisk();
            downloadCompleted?.Invoke(false);
            return;
        }
        downloadCompleted?.Invoke(true);
        try { ListFile.Write(SavedList, request.Bytes); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }      // it is asked for again next time
    }, patience: patience));

    void LoadJsonFileFromDisk()
    {
        try { m_bundlesJsons = BundleGames.Read(Utf8.Read(ListFile.Read(SavedList))); }
        catch (Exception fault) when (fault is IOException or JsonException or KeyNotFoundException or UnauthorizedAccessException) { Log.Write("Fail to open games json"); }
    }

    IEnumerator<Wait> DownloadGamesBundles(string gameName, AppConstants.Theme theme, Action<bool> onDownloadCompleted)
    {
        Log.Write("Vou baixar os jogos");
        if (Find(gameName) is not BundleInfo game)
        {
            Log.Write("Jogo não encontrado: " + gameName);
            onDownloadCompleted(GameShelf.Find(gameName) is not null);
            yield break;
        }
        if (unwaited.Contains(gameName) && IsPlayable(game, theme))
        {
            onDownloadCompleted(true);
            yield break;
        }
        if (AlreadyDownloaded(gameName, theme))
        {
            Log.Write("Jogo já ta baixado");
            using WebRequest question = WebRequest.Get(string.Format(VERSION_QUERY_URL, Uri.EscapeDataString(gameName)));
            double end = Time.Now + Patience;
            yield return Wait.Until(() => question.IsDone || Time.Now > end);
            VersionReply? reply = question is { IsDone: true, Error: null } ? VersionReply.Read(question.Text) : null;
            if (reply is { Success: null, Error: VersionReply.Fault fault })
                Log.Write($"[AssetBundleController] falha ao desserializar json de versão! Erro código: {fault.Code} mensagem: {fault.Message}");
            int? newest = reply?.Success?.Version;
            int installed = InstalledVersion(game, theme);
            Log.Write($"[AssetBundleController] Server version: {newest} local version: {installed}");
            if (newest is null || installed >= newest)
            {
                if (IsStored(game, theme))
                {
                    onDownloadCompleted(true);
                    yield break;
                }
            }
            else
            {
                Log.Write("[AssetBundleController] Redownloading bundle! newer version on server!");
                game = Note(game with { Version = newest.Value });
            }
        }
        yield return Run(DownloadGameBundle(game, theme, onDownloadCompleted));
    }

    bool IsStored(BundleInfo game, AppConstants.Theme theme) =>
        AlreadyDownloaded(game.GameName, theme) && game.PartsIn(theme).All(part => Files.Has(game.GameName + part));

    /// <summary>In an older version, or as it came with the program.</summary>
    bool IsPlayable(BundleInfo game, AppConstants.Theme theme) => IsStored(game, theme) || GameShelf.Find(game.GameName) is not null;

    /// <summary>The files that come now are of this version.</summary>
    BundleInfo Note(BundleInfo newer)
    {
        m_bundlesJsons = m_bundlesJsons! with { Bundles = [.. m_bundlesJsons.Bundles.Select(game => game.GameName == newer.GameName ? newer : game)] };
        return newer;
    }

    IEnumerator<Wait> DownloadGameBundle(BundleInfo game, AppConstants.Theme theme, Action<bool> onDownloadCompleted)
    {
        foreach (string part in game.PartsIn(theme))
        {
            string? failure = AppConstants.FAIL_TO_DOWNLOAD_BUNDLE;
            byte[]? fetched = null;
            yield return Run(DownloadManager.Instance.DownloadGameWithLoadingScreen(game.GameURL + part, request =>
            {
                if (request is null or { Error: not null }) Log.Write($"[AssetBundleController] {game.GameName}{part}: Fail to download bundle: {request?.Error ?? "time out"}");
                else fetched = request.Bytes;
            }));
            if (fetched is not null)
            {
                string file = game.GameName + part;
                ContentStore store = Files;
                Task<string?> saving = Kelmo.Services.Work(() => Write(store, file, fetched));                    // a large one takes a second
                if (!saving.IsCompleted) yield return Wait.Until(() => saving.IsCompleted);
                failure = IsMarked(file, fetched.Length, KeyOf(file), game.Version, saving.Result) ? null : AppConstants.FAIL_TO_SAVE_BUNDLE;
            }
            if (failure is null) continue;
            if (DownloadManager.Instance.IsGivenUp)
            {
                unwaited.Add(game.GameName);
                onDownloadCompleted(false);
            }
            else if (IsPlayable(game, theme)) onDownloadCompleted(true);          // an older one is as good today
            else Complain(failure, onDownloadCompleted);
            yield break;
        }
        onDownloadCompleted(true);
    }

    /// <summary>First the file, then its mark: whatever is marked is whole.</summary>
    bool IsSaved(string file, byte[] bytes, string key, int mark) => IsMarked(file, bytes.Length, key, mark, Write(Files, file, bytes));

    /// <returns>What went wrong.</returns>
    static string? Write(ContentStore store, string file, byte[] bytes)
    {
        try { store.Write(file, bytes); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return fault.Message; }
        return null;
    }

    static bool IsMarked(string file, int size, string key, int mark, string? fault)
    {
        Log.Write($"bytes:  {size}  {file}");
        if (fault is not null)
        {
            Log.Write("Fail to save bundle: " + fault);
            return false;
        }
        Preferences.SetInt(key, mark);
        Preferences.Save();
        return true;
    }

    IEnumerator<Wait> Open(string gameName, AppConstants.Theme theme, string sceneName, Action? onComplete)
    {
        BundleInfo? info = Find(gameName) is BundleInfo known && IsStored(known, theme) ? known : null;      // else it is played as it came with the program
        string? fault = null;
        SceneLoad? load = null;
        ContentStore store = Files;
        string[] parts = [.. (info?.PartsIn(theme) ?? []).Select(part => gameName + part)];
        Array.ForEach(parts, part => Log.Write("vou carregar o arquivo agora:" + part));
        var packages = Kelmo.Services.Work(() => Array.ConvertAll(parts, part => GamePackage.Open(store.Open(part), gameName)));       // a large one takes seconds
        if (!packages.IsCompleted) yield return Wait.Until(() => packages.IsCompleted);
        try
        {
            if (GameShelf.Find(gameName) is not GameCard game) throw new PackageException("the game isn't part of this program");
            foreach (var files in packages.GetAwaiter().GetResult()) GameData.Use(gameName, files);
            string? scene = game.Scenes.Names.FirstOrDefault(name => name.Contains(sceneName, StringComparison.Ordinal));
            if (info is null) scene ??= game.Scenes.First;
            else running = (info, theme);
            Log.Write($"scene to load : {scene} scene name was: {sceneName}");
            load = game.Open(scene: scene ?? throw new PackageException($"it has no scene \"{sceneName}\""));
        }
        catch (Exception problem) when (problem is PackageException or FormatException or IOException or KeyNotFoundException or UnauthorizedAccessException) { fault = problem.Message; }
        if (load is not null) yield return load;
        if (fault is not null) yield return Run(Refuse(gameName, info?.PartsIn(theme) ?? [], fault));
        onComplete?.Invoke();
        LoadingController.Instance.HideGameLoading();
    }

    /// <summary>What can't be opened is thrown away, so that the next tap fetches it anew.</summary>
    IEnumerator<Wait> Refuse(string gameName, string[] parts, string fault)
    {
        Log.Write($"[AssetBundleController] {gameName} can't be opened: {fault}");
        running = null;
        GameData.Forget();
        foreach (string part in parts) Remove(gameName + part);
        yield return Wait.Frame;                                      // a scene that failed leads to another one first
        PopupModal.Show(Texts.Get(AppConstants.FAIL_TO_DOWNLOAD_BUNDLE));
    }

    void Remove(string file)
    {
        try
        {
            Preferences.Delete(KeyOf(file));
            Files.Delete(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }      // without its mark it no longer counts
    }

    static void Complain(string term, Action<bool> then) => PopupModal.Show(Texts.Get(term), null, new ModalButton("OK", () => then(false)));
}
