namespace Art.Gallery;

/// <summary>
/// Pieces that live in a scene, as a child sees them after a moment:
/// <c>static readonly Screen buttons = new("buttons", scene => scene.Add(...));</c>
/// </summary>
public sealed class Screen(string name, Action<Scene> build, int width = 1280, int height = 720, float seconds = 1) : IPage
{
    public string Name => name;

    public void Save(string folder)
    {
        using var world = new World();
        world.Camera.NextScreenSize = new(width, height);
        world.Scenes.Shell.Add(name, build);
        Scenes.Load(name);
        for (float time = 0; time <= seconds; time += Clock.FrameSeconds) world.Step();
        if (world.Log.Errors.Count > 0) throw new InvalidOperationException(string.Join("\n", world.Log.Errors));
        Page.Save(Path.Combine(folder, name + ".png"), width, height, Mint, canvas => new Painter(world) { Sides = Mint }.Draw(canvas, width, height));
    }
}
