namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>An animal that hops the way it looks, and shakes its head when it can't. Whoever wants to drag it sees it hop, too.</summary>
public sealed class SS2_CharacterBehaviour : Component, IPressable
{
    /// <summary>With the landing it takes about as long as nobody else may hop: what stands still can be tapped.</summary>
    const float Height = 84, Seconds = 0.95f, HigherHeight = 205, HigherSeconds = 1.1f;

    /// <summary>So far from where it came down, a finger wants to drag.</summary>
    const float Drags = 45;

    SS2_CharacterManager manager = null!;
    (Pointer Finger, Vector2 From)? held;

    public required bool isFacingRight;

    /// <summary>Where it stands, or stood before it took off.</summary>
    public required int currentStandID;

    /// <summary>Its letter in a row of <see cref="Hops"/>.</summary>
    public required char Sign { get; init; }

    public void OnPress(Pointer pointer) => held = (pointer, pointer.Position);

    public void OnRelease(Pointer pointer) => held = null;

    public void ClickCharacter()
    {
        if (!manager.CanClick) return;
        int reach = manager.CheckNextPositions(currentStandID, isFacingRight);
        if (reach > 0) CharacterJump(jumpingHigher: reach == 2);
        else
        {
            SS2_AudioController.noSound.Play();
            Object.PunchAngle(9, 0.5f, vibrato: 6);
        }
    }

    protected override void OnFirstFrame()
    {
        manager = Scenes.Find<SS2_CharacterManager>()!;
        Stand(currentStandID).empty = false;
        if (Stand(currentStandID).rightCharacter == Object) ArriveAt(Stand(currentStandID));
    }

    protected override void OnFrame()
    {
        if (held is not var (finger, from) || Vector2.Distance(finger.Position, from) < Drags) return;
        held = null;
        ClickCharacter();
    }

    /// <summary>From now on its goal counts as taken.</summary>
    void CharacterJump(bool jumpingHigher)
    {
        manager.CallDisableButton();
        SS2_StandBehaviour from = Stand(currentStandID), to = Stand(currentStandID + (isFacingRight ? 1 : -1) * (jumpingHigher ? 2 : 1));
        (from.empty, to.empty) = (true, false);
        from.Light(false);
        SS2_AudioController.jumpSound.Play();
        Object.JumpTo(to.Object.WorldPosition, jumpingHigher ? HigherHeight : Height, jumpingHigher ? HigherSeconds : Seconds).Then(() => Land(to));
    }

    void Land(SS2_StandBehaviour stand)
    {
        currentStandID = stand.id;
        Object.PunchScale(new Vector2(0.08f, -0.16f), 0.35f, vibrato: 4);
        stand.Object.PunchPosition(new Vector2(0, -8), 0.3f, vibrato: 3);
        bool isRight = stand.rightCharacter == Object;
        (isRight ? SS2_AudioController.rightSound : SS2_AudioController.landSound).Play();
        stand.Light(false);
        if (isRight) ArriveAt(stand);
    }

    void ArriveAt(SS2_StandBehaviour own)
    {
        own.Light(true);
        manager.SetupCheckList();
    }

    SS2_StandBehaviour Stand(int id) => manager.allPositions[id - 1];
}

/// <summary>A stand, with a picture of the animal that shall end on it. It lights up under that one.</summary>
public sealed class SS2_StandBehaviour : Component
{
    /// <summary>Counted from 1, from left to right.</summary>
    public required int id;

    public SceneObject? rightCharacter;

    public bool empty = true;

    public required SceneObject Glow { get; init; }

    public void Light(bool isOn) => Glow.Active = isOn;
}
