namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A heart hangs high over the way. When the way is free it comes down to where he walks.</summary>
public sealed class HN2_HeartManager(SceneObject heart) : Component
{
    public void ComeDown() => heart.SlideTo(new Vector2(heart.X, Hill.Ground + 80), 2);

    public static SceneObject Build(float x)
    {
        SceneObject heart = new("Heart", at: (x, 60), tag: HN2_Player.Heart)
        {
            new CircleCollider(34) { IsSolid = false }, new SceneObject("Look", scale: 1.5f) { new Image(Ui.Heart), new Sway(8) },
        };
        return new SceneObject("Heart place") { new HN2_HeartManager(heart), heart };
    }
}
