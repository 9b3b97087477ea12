namespace Kelmo.Games.Marnova;

/// <summary>The right answer leaves its card and comes to the board, where the question mark was: also for who has chosen another one.</summary>
sealed class FlyingAnswer() : SceneObject("Right answer")
{
    const float PictureSize = 122, Before = 0.15f, Flight = 0.55f;

    static readonly TextStyle chalk = new(84, Milk, Weight.Bold) { Width = 172, Height = 116 };

    readonly Template stars = Bursts.Stars();

    /// <param name="landed">Called when it has arrived.</param>
    public void Fly(Answer answer, Vector2 from, Vector2 to, bool isJoy, Action landed)
    {
        var it = new SceneObject("Answer", scale: 0.7f) { answer.Picture is Picture picture ? new Image(Ui.Centred(picture, PictureSize)) : new Label(answer.Text.Now, chalk) };
        Add(it);
        it.WorldPosition = from;
        it.ScaleTo(1, Flight).After(Before);
        it.JumpTo(to, 60, Flight, Ease.InOutQuad).After(Before).Then(() =>
        {
            landed();
            it.PunchScale(new Vector2(0.2f), 0.4f);
            if (isJoy) stars.Copy(this, to);
        });
    }

    public void Clear()
    {
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
    }
}
