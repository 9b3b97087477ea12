/*
 * Describes a tool and the hand that holds it as data alone: no method here counts a time, uses up
 * ammunition or changes ToolState. The fields are settings with defaults, and the properties at
 * the end carry what belongs to a tool in use, such as its owner and state. Code that gives a tool
 * its behaviour has to read and write them itself.
 */
using Dravon.Mekto.Fx;
using Kelmo.TopDown;

namespace Dravon.Mechanics.TopDown;

/// <summary>The hand that holds a tool.</summary>
public sealed class CharacterHandleTool : CharacterAbility
{
    public ToolBehaviour? initialTool;

    public override string HelpBoxText() =>
        "Lets the character pick up and use equipment as tools. What a tool does is defined by item classes; this is only the hand that holds it.";
}

/// <summary>What an engineer can set about a tool. A game that has tools gives them their behaviour.</summary>
public sealed class ToolBehaviour : Component
{
    public enum TriggerModes { SemiAuto, Auto }

    /// <summary>
    /// ToolIdle comes first and so is 0, which makes it the state of a new tool; a member placed
    /// before it would change that.
    /// </summary>
    public enum ToolStates
    {
        ToolIdle, ToolStart, ToolDelayBeforeUse, ToolUse, ToolDelayBetweenUses, ToolStop,
        ToolReloadNeeded, ToolReloadStart, ToolReload, ToolReloadStop, ToolInterrupted,
    }

    public const string AliveAnimationParameter = "Alive";

    // Use; all times are in seconds.
    public string ToolName = "";
    public bool ToolCurrentlyActive = true, InputAuthorized = true;
    /// <summary>
    /// Set explicitly, because without it the mode would be SemiAuto, the member with number 0.
    /// </summary>
    public TriggerModes TriggerMode = TriggerModes.Auto;
    /// <summary>
    /// The 1 belongs to TimeBetweenUses alone; DelayBeforeUse starts at 0.
    /// </summary>
    public float DelayBeforeUse, TimeBetweenUses = 1;
    public bool DelayBeforeUseReleaseInterruption = true, TimeBetweenUsesReleaseInterruption = true, Interruptable, InitializeOnStart;

    public bool UseBurstMode;
    public int BurstLength = 3;
    public float BurstTimeBetweenShots = 0.1f;

    // Supplies.
    public bool MagazineBased, AutoReload, NoInputReload, AutoDestroyWhenEmpty;
    /// <summary>
    /// CurrentAmmoLoaded starts at 0, not at MagazineSize, so filling the magazine is a step of its
    /// own.
    /// </summary>
    public int MagazineSize = 30, AmmoConsumedPerShot = 1, CurrentAmmoLoaded;
    public float ReloadTime = 2, AutoDestroyWhenEmptyDelay = 1;

    // Where the character holds it.
    public Vector2 ToolAttachmentOffset, RightFacingFlipValue = new(1, 1), LeftFacingFlipValue = new(-1, 1);
    public bool FlipToolOnCharacterFlip = true, Flipped;
    public SceneObject? ToolUseTransform, LeftHandHandle, RightHandHandle;

    // How it slows the character down.
    public bool ModifyMovementWhileAttacking, PreventAllMovementWhileInUse, PreventAllAimWhileInUse;
    /// <summary>
    /// Starts at 0, unlike MovementMultiplierStorage, which starts at 1; as a factor, 0 leaves no
    /// movement at all.
    /// </summary>
    public float MovementMultiplier;

    // What the animators are told.
    public List<Animator> Animators = [];
    public bool PerformAnimatorSanityChecks;
    public int ToolAnimationID;
    public string IdleAnimationParameter = "", StartAnimationParameter = "", DelayBeforeUseAnimationParameter = "", SingleUseAnimationParameter = "";
    public string UseAnimationParameter = "", DelayBetweenUsesAnimationParameter = "", StopAnimationParameter = "";
    public string ReloadStartAnimationParameter = "", ReloadAnimationParameter = "", ReloadStopAnimationParameter = "";
    public string ToolAngleAnimationParameter = "", ToolAngleRelativeAnimationParameter = "";

    // What is seen and heard.
    public FxFeedback? ToolStartFxFeedback, ToolUsedFxFeedback, ToolUsedFxFeedbackAlt, ToolStopFxFeedback, ToolReloadFxFeedback, ToolReloadNeededFxFeedback;

    public float MovementMultiplierStorage { get; set; } = 1;

    public string ToolID { get; set; } = "";

    public Character? Owner { get; set; }

    /// <summary>
    /// The way back from tool to hand. Nothing keeps it in step with the hand's initialTool, so
    /// whoever changes one must see to the other.
    /// </summary>
    public CharacterHandleTool? CharacterHandleTool { get; set; }

    /// <summary>Counts its supplies.</summary>
    public Component? ToolAmmo { get; set; }

    public ToolStates ToolState { get; set; }
}
