namespace Kelmo.Games.OBomSamaritano2;

/// <summary>In a shadow behind something large nobody sees more of him than his eyes, and they blink.</summary>
sealed class OBS2_HideCollisions : Component
{
    const float Seconds = 0.25f;

    static readonly SKColor inShadow = Mix(Night, Cocoa, 0.5f);

    public required FigureView Look;
    public required SceneObject Eyes;

    float hidden;

    public static void Enter(SceneObject place) => (OBS2_GameController.Instance.m_hidden, OBS2_GameController.Instance.m_lastCheckPoint) = (true, place);

    public static void Leave() => OBS2_GameController.Instance.m_hidden = false;

    protected override void OnFrame()
    {
        bool isHidden = OBS2_GameController.Instance.m_hidden;
        hidden = Smooth.Towards(hidden, isHidden ? 1 : 0, Time.Delta / Seconds);
        Look.Tint = Mix(SkiaSharp.SKColors.White, inShadow, hidden);
        Eyes.Alpha = hidden;
        Eyes.Scale = Eyes.Scale with { X = Look.FacesLeft ? -MathF.Abs(Eyes.Scale.X) : MathF.Abs(Eyes.Scale.X) };
    }
}
