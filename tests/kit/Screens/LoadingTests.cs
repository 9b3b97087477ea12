/*
 * Checks how scenes are loaded, added and removed, and how content files are fetched, kept and
 * cleared. The tests go through LoadingManager's scene loader and give it a library that combines
 * a fake server with a temporary folder. Fetch and IsHere hide the callbacks: they start the work
 * and play frames until it has answered. A library must be set before either is used, because the
 * manager holds it statically.
 */
using Dravon.Loading;
using Kelmo.Content;

namespace Kelmo.Tests.Kit;

public sealed class LoadingTests : IDisposable
{
    readonly Play play = Play.Game("kit-demo");
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-test").FullName;

    static SceneLoader Loader => LoadingManager.Scene;

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(1.5f, 1)]
    [InlineData(2, 2)]
    public void A_load_takes_at_least_its_whole_seconds(float minWait, float seconds)
    {
        // Only whole seconds count: a wait of 1.5 is still running at 0.9 and over by 1.1, just
        // like a wait of 1. With 0 the load is done in its first frame.
        bool isDone = false;
        Loader.minWait = minWait;
        Loader.Load("Upright", () => isDone = true, orientation: ScreenOrientation.Portrait);
        play.Frame();
        Assert.Equal(("Upright", seconds == 0, new Vector2(720, 1280)), (play.Scene, isDone, Camera.ScreenSize));
        if (seconds == 0) return;
        play.Wait(seconds - 0.1f);
        Assert.True(!isDone && Loader.loadingScreen!.Active);
        play.Wait(0.2f);
        Assert.True(isDone && !Loader.loadingScreen!.Active);
    }

    [Fact]
    public void The_key_of_a_game_opens_it_and_a_name_that_leads_nowhere_leaves_the_child_where_it_is()
    {
        Loader.LoadPathWithRemoteContent("shepherd-water-balloons");
        play.Frame();
        Assert.Equal("shepherd-water-balloons", World.Current.Scenes.Game!.Owner);
        Loader.Load("Nowhere");
        Assert.Throws<PlayException>(play.Frame);                     // the log tells of it
        Assert.False(Loader.loadingScreen!.Active);
    }

    [Fact]
    public void The_menu_of_an_upright_game_looks_the_same_when_the_child_comes_back_to_it()
    {
        Loader.LoadPathWithRemoteContent("tower-of-babel");
        play.Wait(1);
        string[] before = Games.Sight.Everything();
        // No orientation is given here, so the upright picture has to come from the scene or its
        // game and not from the caller.
        Loader.Load(play.Scene);
        play.Wait(1);
        Assert.Equal(new Vector2(720, 1280), Camera.ScreenSize);
        Assert.Equal(before, Games.Sight.Everything());
    }

    [Fact]
    public void An_added_scene_is_removed_by_itself_even_when_others_have_its_name()
    {
        var added = new List<Scene>();
        int gone = 0;
        for (int i = 0; i < 2; i++) Loader.AddPathWithRemoteContent("Upright", added.Add);
        play.Frame();
        // Both scenes have the same name, so the loader has to go by the object it is given; a
        // search by name could take away the first one.
        Loader.Remove(added[1], () => gone++);
        play.Frame();
        Assert.Equal([added[0]], World.Current.Scenes.Loaded.Where(scene => scene.Name == "Upright"));
        Loader.Remove(added[1], () => gone++);                        // long gone: who waits for it goes on all the same
        play.Frame();
        Assert.Equal(2, gone);
    }

    [Fact]
    public void Content_is_fetched_once_and_can_be_used_without_a_connection()
    {
        var server = new Server { ["a"] = 1_000_000, ["../../b"] = 1_345_678 };
        var shown = new List<float>();
        LoadingManager.Library = new ContentLibrary(server, folder);
        LoadingManager.Instance.refreshProgress += shown.Add;
        Assert.False(IsHere());
        Fetch();
        Assert.Equal((1, 2), (fetched, server.Opened));
        // Sorting must change nothing, so progress never falls back, though a value may come
        // twice; the last one has to be exactly 1.
        Assert.True(shown.Order().SequenceEqual(shown) && shown[^1] == 1);
        Assert.True(IsHere());
        server.IsOff = true;
        Fetch();
        // The second fetch succeeds with the server off, and Opened stays at 2, one for each file:
        // nothing was asked for again.
        Assert.Equal((2, 2), (fetched, server.Opened));
        Assert.Single(Directory.GetFileSystemEntries(folder));        // no name led out of the label's folder
        // With the server back on, the answer below comes from the emptied cache and not from a
        // missing connection.
        server.IsOff = false;
        LoadingManager.Instance.ClearCache("label");
        Assert.False(IsHere());
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void What_can_not_be_fetched_ends_in_a_message_and_starts_nothing(bool isOff, bool breaksOff)
    {
        // Either the search for files throws, or a file of 1000 bytes ends after 500. The short
        // one must count as a failure as well, though its stream closes without any error.
        LoadingManager.Library = new ContentLibrary(new Server { ["a"] = 1000, IsOff = isOff, BreaksOff = breaksOff }, folder);
        Fetch();
        play.Wait(1);
        Assert.Equal(0, fetched);
        Assert.True(play.Sees(Texts.Get(AppConstants.FAIL_TO_DOWNLOAD_BUNDLE)));
        Assert.False(IsHere());
        play.Tap("OK");
        play.Wait(1);
        play.Tap("gate");                                             // the way is free
    }

    /// <summary>Given up while the server still looks for its size, or in the middle.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_download_that_was_given_up_stays_so_when_another_begins(bool early)
    {
        var answer = new TaskCompletionSource();
        // One task holds back the server for both downloads. If early, even the search for files
        // hangs; otherwise only the opening does.
        var server = new Server { ["a"] = 1000, Finds = early ? answer.Task : Task.CompletedTask, Opens = answer.Task };
        LoadingManager.Library = new ContentLibrary(server, folder);
        Routine first = Loader.Run(LoadingManager.DownloadContentAsync("label", () => fetched += 10));
        // Makes sure that the first download is in the middle of a file before it is given up.
        if (!early) WaitFor(() => server.Opened > 0);
        play.Wait(1);
        play.Press(Key.Escape);
        Routine second = Loader.Run(LoadingManager.DownloadContentAsync("label", () => fetched++));
        play.Wait(1);
        answer.SetResult();
        WaitFor(() => first.IsDone && second.IsDone);
        // The first download would add 10 and the second adds 1, so the sum tells them apart: 11
        // would mean that the abandoned one still reported success.
        Assert.Equal(1, fetched);
    }

    /// <summary>
    /// Rises only when a download reports success, so it stays at 0 after a failure.
    /// </summary>
    int fetched;

    void Fetch()
    {
        Routine routine = Loader.Run(LoadingManager.DownloadContentAsync("label", () => fetched++));
        WaitFor(() => routine.IsDone);
    }

    bool IsHere()
    {
        // Null means that no answer has come yet, which keeps a "no" apart from waiting.
        bool? answer = null;
        LoadingManager.Instance.LastVersionInCache("label", here => answer = here);
        WaitFor(() => answer is not null);
        return answer == true;
    }

    /// <summary>Files are read and written in real time, beside the game's.</summary>
    void WaitFor(Func<bool> holds) => Beside.Until(holds, meanwhile: play.Frame);

    public void Dispose()
    {
        play.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Has one label, with files of so many bytes.</summary>
    sealed class Server : Dictionary<string, int>, IContentSource
    {
        public bool IsOff, BreaksOff;
        public int Opened;
        public Task Finds = Task.CompletedTask, Opens = Task.CompletedTask;

        public bool IsAtHand => false;

        public async Task<IReadOnlyList<ContentFile>> Find(string label)
        {
            // Gives up the thread first, so the caller never gets its answer within the call
            // itself, as with a real server.
            await Task.Yield();
            await Finds;
            if (IsOff) throw new IOException("No connection");
            return [.. this.Select(file => new ContentFile(file.Key, file.Value, "1"))];
        }

        public async Task<Stream> Open(string label, ContentFile file)
        {
            // Counted before the wait, so a test can see that a file was asked for while its
            // answer is still held back.
            Opened++;
            await Opens;
            return new MemoryStream(new byte[BreaksOff ? file.Bytes / 2 : file.Bytes]);
        }
    }
}
