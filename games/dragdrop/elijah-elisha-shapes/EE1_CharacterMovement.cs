namespace Kelmo.Games.EliasEliseu1;

/// <summary>Takes the two from stone to stone; each lights up as they reach it.</summary>
public sealed class EE1_CharacterMovement : Component
{
    const string Speed = "speed";

    readonly AudioClip mouseClick = Sounds.Effect("star"), andando = Sounds.Effect("step");

    public required Animator characterAnimator, characterAnimator2;
    public required SceneObject[] whereToGo;
    public required Action onArrived;

    public float characterSpeed = 170;
    public int currentNode;
    public bool canMove;

    protected override void OnCreated() => Object.Add(new SoundWhile(andando, () => canMove) { Volume = 0.3f });

    protected override void OnFrame()
    {
        if (!canMove || Time.Delta == 0) return;
        Vector2 goal = whereToGo[currentNode].WorldPosition, way = goal - Object.WorldPosition;
        float step = characterSpeed * Time.Delta;
        Object.WorldPosition = way.Length() <= step ? goal : Object.WorldPosition + Vector2.Normalize(way) * step;
        Vector2 left = goal - Object.WorldPosition;
        Show(left.Length() > 1e-5f ? Vector2.Normalize(left).X : 0);
        if (Object.WorldPosition.X < goal.X) return;
        foreach (TweenPlayer player in whereToGo[currentNode].Players()) player.Restart();
        mouseClick.Play(0.7f);
        currentNode++;
        if (currentNode < whereToGo.Length && whereToGo[currentNode].IsActive) return;
        canMove = false;
        Show(0);                                                      // they don't go on walking on the spot
        onArrived();
    }

    void Show(float speed)
    {
        characterAnimator.SetFloat(Speed, speed);
        characterAnimator2.SetFloat(Speed, speed);
    }
}
