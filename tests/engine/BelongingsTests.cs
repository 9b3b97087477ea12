namespace Kelmo.Tests.Engine;

public sealed class BelongingsTests
{
    /// <summary>In a world of small units a face as large as a unit would fill 290 MB.</summary>
    [Fact]
    public void A_picture_that_its_owner_hands_on_is_made_as_large_as_drawn()
    {
        var face = new Picture(_ => { }, new SkiaSharp.SKRect(0, 0, 140, 140));
        using var bench = new Bench(new SceneObject("Speaker") { new Speaker { Face = face } });
        Camera.HalfHeight = 5;
        (object thing, float scale) = Assert.Single(Belongings.Of([Scenes.Find("Speaker")!]).Now);
        Assert.Same(face, thing);
        Assert.Equal(1, scale * Camera.Zoom, 0.001f);
    }

    sealed class Speaker : Component
    {
        public required Picture Face { get; init; }
    }
}
