namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Shows one picture after the other, then it is gone.</summary>
public sealed class OSI_Sparkle(Image look) : Component
{
    const float Each = 0.25f;

    int index_;
    float timer;

    public required IReadOnlyList<Picture> sprites;

    protected override void OnFrame()
    {
        timer += Time.Delta;
        if (timer < Each) return;
        timer = 0;
        if (++index_ < sprites.Count) look.Picture = sprites[index_];
        else Object.Destroy();
    }
}
