namespace Kelmo.Games.TesouroCeu;

/// <summary>They come from both sides and cover the screen, or part and give it free.</summary>
sealed class Clouds : SceneObject
{
    const float Seconds = 1, Covering = 330, Away = 1160;

    public Clouds(bool opens = false) : base("Clouds", active: opens, order: 100)
    {
        Picture bank = Pictures.CloudBank[Week.Now.Light];
        SceneObject left = new Prop(bank, at: (-Away, 0)), right = new Prop(bank, at: (Away, 0), flip: true);
        Add(left);
        Add(right);
        Add(new TweenPlayer("Clouds", Seconds, (_, t) => right.X = -(left.X = -float.Lerp(Away, Covering, opens ? 1 - t : t)), Ease.InOutSine)
        {
            PlaysWhenShown = true,
            OnComplete = () =>
            {
                if (opens) Active = false;
                OnEnd?.Invoke();
            },
        });
    }

    public Action? OnEnd { get; set; }
}
