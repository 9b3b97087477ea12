namespace Kelmo.Games.ServoImpiedoso;

/// <summary>A glass for half of the coins. Each gap in it is a coin that is still missing.</summary>
public sealed class Tube : SceneObject
{
    /// <summary>From empty to full.</summary>
    const int Frames = Pictures.CoinsInTube + 1;

    static readonly Template flying = new(() => new Prop(Pictures.Coin, scale: 0.8f, order: 10));

    const float Waiting = 0.45f;

    readonly Image coins = new(Pictures.TubeCoins) { Fill = 0, From = FillFrom.Bottom };
    int frame;

    public Tube(Place at) : base("Tube", at)
    {
        Add(new Image(Pictures.TubeGlass));
        Add(new SceneObject("Coins") { coins });
        Add(new Prop(Pictures.TubeGleam));
    }

    /// <summary>Pale as long as another one has to be filled first.</summary>
    public bool Waits { set => this.FadeTo(value ? Waiting : 1, 0.4f); }

    public bool IsFull => frame == Frames - 1;

    /// <summary>A coin flies there, so that everybody sees why it grows fuller.</summary>
    public void Catch(Vector2 from)
    {
        SceneObject coin = flying.Copy(this);
        coin.WorldPosition = from;
        coin.MoveTo(WorldPosition, 0.45f, Ease.InOutQuad).Then(coin.Destroy);
    }

    public void Fill(int count, int of)
    {
        int next = Math.Min(count * Frames / of, Frames - 1);
        if (next == frame) return;
        frame = next;
        coins.Fill = frame / (Frames - 1f);
        this.PunchScale(new Vector2(0.12f), 0.3f);
    }
}
