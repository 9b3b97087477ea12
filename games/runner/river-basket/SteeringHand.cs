namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>For who can't read: when something is in the way and nobody steers, a hand presses the arrow that leads around it.</summary>
sealed class SteeringHand : Component
{
    const float Patience = 1.2f, LooksAhead = 5.5f, Room = 1.6f;

    public required SceneObject PressLeft, PressRight;

    float resting, last;

    protected override void OnCreated()
    {
        Object.Add(PressLeft);
        Object.Add(PressRight);
    }

    protected override void OnFrame()
    {
        Vector2 basket = NM2_MoisesManager.instance.Object.WorldPosition;
        resting = basket.X == last ? resting + Time.Delta : 0;
        last = basket.X;
        float? danger = resting < Patience || !NM2_GameManager.instance.isPlaying ? null : Ahead(basket);
        PressLeft.Active = danger >= 0;
        PressRight.Active = danger < 0;
    }

    /// <summary>How far to the right the next thing lies that the basket would bump into.</summary>
    static float? Ahead(Vector2 basket) => Scenes.FindAll<NM2_LooseLife>()
        .Select(it => it.Object.WorldPosition - basket)
        .Where(way => way.Y is > 0 and < LooksAhead && MathF.Abs(way.X) < Room)
        .OrderBy(way => way.Y).Select(way => (float?)way.X).FirstOrDefault();
}
