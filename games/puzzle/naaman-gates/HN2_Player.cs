namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Naaman: walks when the way is free, and meets hearts, the bear and the river.</summary>
public sealed class HN2_Player : Component, IContactListener
{
    public const string Heart = "1", Finish = "Finish", Bear = "URSO";

    const float Fades = 0.35f;

    readonly FigureView view = new(Cast.Naaman) { Also = [.. Strides.All, Gesture.Oops, Gesture.Stagger, Gesture.Cheer] };

    Tween? way;
    Routine? walk;

    public static SceneObject Build(Vector2 at)
    {
        var player = new HN2_Player();
        var strides = new Strides(player.view);
        return new SceneObject("Naaman", at, order: 20)
        {
            player, new SceneObject("Body", at: (0, 70)) { new CircleCollider(44) { IsSolid = false } },
            new SceneObject("Look", scale: 1.18f) { player.view, strides, new SoundWhile(Sounds.Effect("step"), () => strides.IsWalking) { Volume = 0.3f } },
        };
    }

    public void Walk(float[] places, float secondsEach, float? comesOutAt) => walk = Run(Walks(places, secondsEach, comesOutAt));

    /// <summary>Something went wrong: he stands there and is startled.</summary>
    public void Stop()
    {
        walk?.Stop();
        way?.Stop();
        view.Do(Gesture.Oops);
    }

    public void OnContactBegin(Collider other)
    {
        HN2_GameManager game = Scenes.Find<HN2_GameManager>()!;
        switch (other.Object.Tag)
        {
            case Heart:
                game.AddLife();
                game.coracaoSound.Play();
                other.Object.Destroy();
                break;
            case Finish:
                game.Finish();
                break;
            case Bear:
                game.Current.LoseLevel(byBear: true);
                break;
        }
    }

    IEnumerator<Wait> Walks(float[] places, float secondsEach, float? comesOutAt)
    {
        SceneObject look = Object.Child("Look")!;
        foreach (float place in places)
        {
            way = Object.MoveTo(new Vector2(place, Hill.Ground), secondsEach, Ease.Linear);
            if (comesOutAt is float x && place != places[0])
            {
                look.FadeTo(0, Fades);
                yield return Wait.Until(() => Object.X >= x);
                look.FadeTo(1, Fades);
            }
            yield return way;
        }
    }
}
