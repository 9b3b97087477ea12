namespace Kelmo.Games.Casamento2;

/// <summary>The last picture comes out of the white; everybody in it dances in his own time.</summary>
public sealed class PBC2_FinalManager : Component
{
    const float Fade = 1;

    public required SceneObject m_whiteImage;
    public required IReadOnlyList<FigureView> m_guests;

    public static void Show() => Scenes.Load(WeddingFeastIntruders.Final);

    protected override void OnFirstFrame()
    {
        foreach (FigureView guest in m_guests) guest.Haste = Chance.Between(0.8f, 1.2f);
        m_whiteImage.FadeTo(0, Fade);
    }
}
