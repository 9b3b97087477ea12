namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The cloth has the colour that is wanted, with its sign: there the child looks anyway.</summary>
sealed class ClothColour(Image left, Image right, Image sign) : Component
{
    protected override void OnCreated() => TV1_GameManager.Instance.Dispatcher.Subscribe<OnGrapeColorChanged>(call =>
    {
        left.Picture = right.Picture = Pictures.Cloths.Map[call.Color];
        sign.Picture = Pictures.Signs.Map[call.Color];
        sign.Object.PunchScale(new Vector2(0.4f), 0.4f);
    });
}
