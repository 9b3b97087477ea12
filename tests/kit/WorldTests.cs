namespace Kelmo.Tests.Kit;

/// <summary>Tries a few things in a world of their own, in which nothing may fail.</summary>
public abstract class WorldTests : IDisposable
{
    protected readonly World world = new();

    public void Dispose() => world.Dispose();

    protected void Open(params SceneObject[] things)
    {
        world.Scenes.Shell.Add("Test", scene => scene.Add(things));
        Scenes.Load("Test");
        Frames(2);
    }

    protected void Frames(int count)
    {
        for (; count > 0; count--) world.Step();
        Assert.Empty(world.Log.Errors);
    }
}
