using Kelmo.Content;

namespace Kelmo.Games.KitDemo;

/// <summary>A slow server that knows one label. What it sends is kept until the demo is left.</summary>
sealed class PretendServer : Component, IContentSource
{
    const int Bytes = 2_345_678, Portion = 60_000;

    readonly string folder = Path.Combine(Path.GetTempPath(), "kelmo-demo-" + Environment.ProcessId);
    ContentLibrary own = null!;

    public bool IsAtHand => false;

    public void Fetch(string label) => Run(LoadingManager.DownloadContentAsync(label, () => Dravon.UI.PopupModal.Show(Texts.Get("arrived"))));

    Task<IReadOnlyList<ContentFile>> IContentSource.Find(string label) => label == "picture-book"
        ? Task.FromResult<IReadOnlyList<ContentFile>>([new ContentFile("pages", Bytes, "1")])
        : throw new ContentException($"No content \"{label}\"");

    Task<Stream> IContentSource.Open(string label, ContentFile file) => Task.FromResult<Stream>(new SlowStream());

    protected override void OnCreated()
    {
        own = LoadingManager.Library;
        LoadingManager.Library = new ContentLibrary(this, folder);
    }

    protected override void OnDestroyed()
    {
        LoadingManager.Library = own;
        try { if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true); }
        catch (IOException) { }                                       // something is still on its way; the system tidies up
    }

    /// <summary>Zeros, as slow as a bad connection.</summary>
    sealed class SlowStream() : MemoryStream(new byte[Bytes])
    {
        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, System.Threading.CancellationToken stop = default)
        {
            await Task.Delay(60, stop);
            return await base.ReadAsync(buffer[..Math.Min(buffer.Length, Portion)], stop);
        }
    }
}
