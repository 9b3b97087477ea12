namespace Kelmo.Games.SansaoEDalila;

/// <summary>The child's first push, on the pillar itself, as often as it takes. It costs nothing.</summary>
sealed class Practice : SceneObject
{
    public Practice(Action goOn) : base("Practice")
    {
        var (x, y) = Hall.Places[^1];
        SceneObject next = new("Way on", WayOn.Corner, active: false) { new PopIn(), new WayOn(goOn, at: default) }, button = PushButton.At(x, y, next);
        SD1_ButtonBehaviour push = button.Get<SD1_ButtonBehaviour>();
        var sign = new SpokenSign();
        var hand = new SceneObject("Hand") { new PointingHand(new Vector2(x + 20, y - 20)) { PressesWhile = () => push.canClick } };
        SceneObject done = new Prop(Ui.Right, at: (x + 64, y + 56), scale: 1.4f, active: false) { new PopIn() };
        next.Add(new WhenShown(() => (hand.Active, done.Active) = (false, true)));
        Add([
            TopRow.Home(), sign, new SceneObject("Pillar") { button }, next,       // a place of its own: when it is lit it comes to the front, but not before the hand
            hand, done,
            new SceneObject("Begin") { new Beginning(() => { sign.Show(Texts.Get("practice")); push.BorderCycle(); }) },
        ]);
    }

    /// <summary>Once all of the page is there.</summary>
    sealed class Beginning(Action begin) : Component
    {
        protected override void OnFirstFrame() => begin();
    }
}
